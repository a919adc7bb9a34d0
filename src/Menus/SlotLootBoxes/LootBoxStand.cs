using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using SkelmoAnimationsLibrary;
using QuarnMobile.SkelmoAnimation.Helpers;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SlotLootBoxMenu;

/// <summary>Shows a closed box at rest, as large as itself.</summary>
public sealed class LootBoxStand : KelvoBehavior
{
    private CanvasSkeleton? _prefab;

    public void Show(CanvasSkeleton? prefab)
    {
        if (prefab == _prefab)
            return;
        _prefab = prefab;
        transform.DestroyChildren();
        if (prefab?.Instantiate(transform) is not { } box)
            return;
        box.rect.Stretch();
        box.Play(LootBoxAnimations.IdleClosed, true, 0);
    }

    protected override Node Build() => Box();
}

/// <summary>The ground behind a box in its dialog: the richer the box, the more it glitters.</summary>
/// <param name="worth">From 0 for wood.</param>
public sealed class LootBoxVfx(SKColor ground, int worth) : KelvoBehavior
{
    private static readonly SKPath _spark = Shapes.Star(0, 0, .6f, 0, 4, .3f);

    private static readonly (string key, SKColor ground)[] _grounds =
    [
        ("wood", Palette.Of(Rarity.Beginner)), ("bronze", Palette.Of(Rarity.Common)), ("silver", Palette.azure.Lighter(10)),
        ("gold", Palette.coral.Darker(4)), ("platinum", Palette.violet.Lighter(6)), ("diamond", Palette.Of(Rarity.Premium)),
    ];

    public static void Define(Resources resources)
    {
        foreach (var (worth, (key, ground)) in _grounds.Index())
            resources.Define(PrefabPaths.GetSlotLootBoxVfxFullPath(key), () => Create(ground, worth));
    }

    internal static LootBoxVfx Create(SKColor ground, int worth)
    {
        Original(() => new LootBoxVfx(ground, worth), out var vfx);
        return vfx;
    }

    protected override Node Build() => Box(Box().At(Anchor.Center)
        .With<ParticleGraphic>(graphic => graphic.look.shape = static (canvas, paint, _) => canvas.DrawPath(_spark, paint))
        .With<ParticleSystem>(sparks =>
        {
            (sparks.isLooping, sparks.playAutomatically, sparks.rate, sparks.area) = (true, true, 2 + 3 * worth, new(170, 190));
            (sparks.lifetime, sparks.speed, sparks.direction, sparks.size) = ((1.2f, 2), (15, 45), (70, 110), (14, 22 + 4 * worth));
            sparks.sizeOverAge = new Curve((0, 0), (.4f, 1), (1, 0));
            sparks.colorOverAge = new Gradient(Color.White, Palette.cream.ToColor());
        })).On(new PictureField(ground, worth >= 3, Corner.Row)).Fill();
}
