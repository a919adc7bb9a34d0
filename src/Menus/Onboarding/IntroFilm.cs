using System.Numerics;
using Art.Start;
using Orvex;
using QuarnMobile.SoundHolder;
using static Art.Start.LoadingScene;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.CutScene;

/// <summary>The lamp comes on over a table, the rack breaks, and the game's name appears.</summary>
internal sealed class IntroFilm : KelvoBehavior
{
    private const float Seconds = 15;
    private const float ShotTime = 5;
    private const float BreakTime = ShotTime + .12f;
    private const float StageHeight = 1080;
    private const float BallSize = 160;

    private readonly FilmBreak _break = new(Seconds - ShotTime);
    private Node _stage;
    private Node[] _balls;

    public Clip clip { get; private set; }

    protected override Node Build()
    {
        var (light, name, darkness) = (Picture(Layers.Light), Picture(Layers.Name), Veil(1));
        var knock = Box().With<SoundOnEnable>(sound => sound.soundKey = "hit_ball").Active(false);
        _balls = [.. FilmBreak.numbers.Select(number => Image(new FilmBall(number).ToSprite(BallSize, BallSize)).Size(BallSize, BallSize).At(Anchor.Center))];
        _stage = Box(_balls).Size(0, StageHeight).At(Anchor.Center);
        clip = new Clip("film", Seconds)
            .Track(value => darkness.alpha = value, (0, 1), (1.2f, .86f), (1.6f, .86f), (1.7f, .45f), (1.85f, .8f), (2, .35f), (2.15f, .6f), (3.4f, 0))
            .Track(value => light.alpha = value, (0, .25f), (1.6f, .25f), (1.7f, .8f), (1.85f, .3f), (2, .9f), (2.15f, .6f), (3, 1))
            .Track(MoveBalls, 0, Seconds - ShotTime, ShotTime, Seconds, Ease.Linear)
            .Switch(knock.sceneObject.SetActive, BreakTime, BreakTime + 1)
            .Track(value => name.alpha = value, 0, 1, 9, 11, Ease.Out);
        return Box(Picture(Layers.Table), light, _stage, name, darkness, knock).Fill();
    }

    protected override void OnLateUpdate() => _stage.Scale(rect.size.Y / StageHeight);

    private static Node Picture(Layers layers) => Box().Fill().On(new LoadingScene(layers));

    private void MoveBalls(float time)
    {
        var places = _break.GetPlaces(time);
        foreach (var index in Enumerable.Range(0, places.Length).OrderBy(index => places[index].Y))
        {
            // a ball's radius on the screen grows as it comes nearer
            var radius = 1444 / (39 - places[index].Y);
            _balls[index].Scale(2 * radius / BallSize).rect.anchoredPosition = new(places[index].X * radius, 250 - 9.6f * radius);
            _balls[index].rect.SetAsLastSibling();
        }
    }
}

/// <summary>The film's shot, worked out beforehand. Lengths are ball radii: to the right of the middle, and from the far cushion.</summary>
internal sealed class FilmBreak
{
    private const int StepsPerSecond = 240;
    private const float Drag = .7f;
    private const float HalfWidth = 13;
    private const float NearEnd = 17.5f;

    private readonly List<Vector2[]> _steps = [];

    public FilmBreak(float seconds)
    {
        var rack = from row in Enumerable.Range(0, 5)
                   from ball in Enumerable.Range(0, row + 1)
                   select new Vector2((2 * ball - row) * 1.02f, 10.5f - row * 1.77f);
        Vector2[] places = [new(.6f, 27), .. rack];
        var speeds = new Vector2[places.Length];
        speeds[0] = new(-3.6f, -130);
        for (var step = 0; step <= seconds * StepsPerSecond; step++)
        {
            _steps.Add([.. places]);
            for (var ball = 0; ball < places.Length; ball++)
            {
                Roll(ref places[ball], ref speeds[ball]);
                for (var other = 0; other < ball; other++)
                    Collide(places[other] - places[ball], ref speeds[ball], ref speeds[other]);
            }
        }
    }

    /// <summary>The cue ball, then the rack from its apex.</summary>
    public static int[] numbers { get; } = [0, 1, 12, 15, 9, 8, 7, 6, 10, 3, 14, 11, 2, 13, 4, 5];

    public Vector2[] GetPlaces(float time) => _steps[(int)(time * StepsPerSecond)];

    private static void Roll(ref Vector2 place, ref Vector2 speed)
    {
        speed *= 1 - Drag / StepsPerSecond;
        place += speed / StepsPerSecond;
        if (MathF.Abs(place.X) > HalfWidth && place.X * speed.X > 0)
            speed.X *= -.8f;
        if (place.Y < 1 && speed.Y < 0 || place.Y > NearEnd && speed.Y > 0)
            speed.Y *= -.8f;
    }

    private static void Collide(Vector2 way, ref Vector2 speed, ref Vector2 otherSpeed)
    {
        var closing = Vector2.Dot(speed - otherSpeed, way);
        if (way.Length() >= 2 || closing <= 0)
            return;
        var push = way * closing / way.LengthSquared();
        (speed, otherSpeed) = (speed - push, otherSpeed + push);
    }
}
