/*
 * Builds what moves or celebrates: turning rays, confetti, sparks, fireworks and small marks of
 * state. A particle effect pairs a ParticleGraphic, whose shape function draws one particle, with
 * a ParticleSystem that holds the numbers and goes to the caller to be played. The shape functions
 * draw around the origin, about one unit across, and leave the real size to the system. Fireworks
 * places several Rockets, and a Rocket is a Sparks node whose settings are partly replaced, with a
 * flash added.
 */
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    private static readonly Halo _flash = new(Palette.lamplight);
    /// <summary>
    /// Built once and shared by all nodes that draw stars, so drawing must not alter it.
    /// </summary>
    private static readonly SKPath _star = Shapes.Star(0, 0, .6f, 0, 4, .3f);

    /// <summary>
    /// Fireworks takes one colour for each of its six places by index, so there must be no fewer
    /// colours than places.
    /// </summary>
    private static readonly SKColor[] _confettiColors =
        [Palette.coral, Palette.honey, Palette.azure, Palette.fern, Palette.Of(Rarity.Epic), Palette.cream];

    /// <summary>Light around something won, which fills the screen and turns. It has the colour that shines in its room.</summary>
    public static Node Rays(float strength, float size = 1700)
        => Box().With<RoomRays>(rays => (rays.strength, rays.raycastTarget) = (strength, false)).With<Turning>().Size(size, size).Name("Rays");

    /// <summary>In a colour of its own.</summary>
    public static Node Rays(SKColor color, float size) => Box().On(new Rays(color)).With<Turning>().Size(size, size).Name("Rays")
        .With<Surface>(surface => surface.raycastTarget = false);

    /// <summary>Falls over the whole window when it is played.</summary>
    public static Node Confetti(out ParticleSystem confetti) => Box().At(Anchor.Top).Name("Confetti")
        .With<ParticleGraphic>(graphic =>
        {
            graphic.raycastTarget = false;
            graphic.look.shape = DrawConfetti;
        })
        .With<ParticleSystem>(system =>
        {
            // Keeps the confetti falling while game time is slowed or stopped.
            system.usesUnscaledTime = true;
            system.duration = .6f;
            // Over the .6 seconds this makes about 60 pieces, which with the burst of 40 is about
            // 100 each time it is played.
            system.rate = 100;
            system.burst = 40;
            system.area = new(1100, 160);
            system.lifetime = (1.2f, 1.9f);
            system.speed = (100, 500);
            // Degrees: 70 to either side of 270, which is straight down, the way gravity pulls.
            system.direction = (200, 340);
            system.gravity = new(0, -700);
            system.drag = .4f;
            system.size = (14, 26);
            system.rotation = (0, 360);
            system.spin = (-360, 360);
            // Only the alpha counts here, since DrawConfetti puts its own colour in place of the
            // white. Pieces stay opaque for four fifths of their life, then fade.
            system.colorOverAge = new Gradient([new(0, Color.White)], [new(0, 1), new(.8f, 1), new(1, 0)]);
        }).As(out confetti);

    /// <summary>Draws the particles of its node as four-pointed stars.</summary>
    public static Node WithStars(this Node node) =>
        node.With<ParticleGraphic>(graphic => graphic.look.shape = static (canvas, paint, _) => canvas.DrawPath(_star, paint));

    /// <summary>One burst of glowing stars, each time it is played.</summary>
    public static Node Sparks(SKColor color, out ParticleSystem sparks) => Box().Name("Sparks")
        .With<ParticleGraphic>(graphic =>
        {
            graphic.raycastTarget = false;
            graphic.look.shape = DrawSpark;
        })
        .With<ParticleSystem>(system =>
        {
            // Nothing flows steadily; all 70 stars come from the burst.
            system.rate = 0;
            system.burst = 70;
            system.lifetime = (.8f, 1.3f);
            system.speed = (250, 720);
            system.gravity = new(0, -260);
            system.drag = .05f;
            system.size = (14, 34);
            system.spin = (-180, 180);
            system.sizeOverAge = new Curve((0, .5f), (.2f, 1), (1, .3f));
            // Stars start white, have the lightened colour after a quarter of their life, and fade
            // from .7 on.
            system.colorOverAge = new Gradient([new(0, Color.White), new(.25f, color.Lighter(12).ToColor())], [new(0, 1), new(.7f, 1), new(1, 0)]);
        }).As(out sparks);

    /// <summary>Rockets on both sides of the middle; each bursts again and again once it is played.</summary>
    public static Node Fireworks(out ParticleSystem[] rockets)
    {
        (float x, float y)[] places = [(-520, 190), (540, 240), (-640, -170), (470, -140), (-380, -20), (700, 30)];
        // A lambda cannot capture an out parameter, so this local stands for the same array. The
        // spread below runs the Select at once, which fills every slot before the method returns.
        var systems = rockets = new ParticleSystem[places.Length];
        // The periods run from 1.7 to 2.85 seconds in steps of .23, so the rockets drift apart
        // instead of bursting together.
        return Group([.. places.Select((place, i) => Rocket(_confettiColors[i], 1.7f + i * .23f, out systems[i]).At(Anchor.Center, place.x, place.y))]);
    }

    /// <summary>A flash, and honey stars that take their colour on the way.</summary>
    private static Node Rocket(SKColor color, float seconds, out ParticleSystem stars)
    {
        // The settings below must follow this call, because they replace some that Sparks has just
        // made. The rest, such as the burst of 70 and the gravity, stay.
        var node = Sparks(color, out stars);
        (stars.isLooping, stars.duration, stars.size, stars.speed) = (true, seconds, (8, 26), (500, 1440));
        stars.colorOverAge = new Gradient(
            [new(0, Palette.honey.ToColor()), new(.35f, color.Lighter(12).ToColor())], [new(0, 1), new(.7f, 1), new(1, 0)]);
        // The flash loops with the same duration as the stars, so that each burst has its own. It
        // is a single particle without speed that lives .22 seconds.
        node.Add(Box().With<ParticleGraphic>(graphic =>
        {
            graphic.raycastTarget = false;
            graphic.look.shape = DrawFlash;
        }).As(out ParticleSystem flash));
        (flash.isLooping, flash.duration, flash.rate, flash.burst) = (true, seconds, 0, 1);
        (flash.lifetime, flash.speed, flash.size) = (.22f, 0, 420);
        // With a size of 420 the flash grows from 126 to its full 420 in the first .3 of its life,
        // then shrinks to 252.
        flash.sizeOverAge = new Curve((0, .3f), (.3f, 1), (1, .6f));
        return node;
    }

    /// <summary>Ready to be taken.</summary>
    public static void Ready(Node node) => node.With<Breathing>();

    /// <summary>What is done fades.</summary>
    public static void Done(Node node) => node.Alpha(.42f);

    /// <summary>A small disc that says what was taken, done or met.</summary>
    public static Node Check(float size = 44) => Row(Sign("check", size * .6f)).On(Art.Theme.Badge.possible).Size(size, size).With<Popping>();

    /// <summary>
    /// Two flat ovals, each 1 long and .22 thick, cross to make a glint. The seed goes unused, but
    /// the shape delegate asks for it.
    /// </summary>
    private static void DrawSpark(SKCanvas canvas, SKPaint paint, float seed)
    {
        canvas.DrawOval(0, 0, .5f, .11f, paint);
        canvas.DrawOval(0, 0, .11f, .5f, paint);
    }

    private static void DrawFlash(SKCanvas canvas, SKPaint paint, float seed)
    {
        // The halo is drawn in a square of 100, which this brings down to the one unit of a
        // particle.
        canvas.Scale(.01f);
        _flash.Draw(canvas, SKRect.Create(-50, -50, 100, 100), paint);
    }

    private static void DrawConfetti(SKCanvas canvas, SKPaint paint, float seed)
    {
        // The seed alone decides the colour: .5 gives index 3, fern. The remainder brings a seed
        // of exactly 1 back to index 0 instead of past the end; a seed must not be negative.
        var color = _confettiColors[(int)(seed * _confettiColors.Length) % _confettiColors.Length];
        // Keeps the alpha that the system has set for the particle's age; without it the pieces
        // would not fade.
        paint.Color = color.WithAlpha(paint.Color.Alpha);
        // Takes finer digits of the same seed, so that each colour comes in both shapes, about one
        // oval to two rectangles. A seed of .5 gives 500, remainder 2, a rectangle.
        if ((int)(seed * 1000) % 3 == 0)
            canvas.DrawOval(0, 0, .4f, .3f, paint);
        else
            canvas.DrawRect(-.5f, -.28f, 1, .56f, paint);
    }
}
