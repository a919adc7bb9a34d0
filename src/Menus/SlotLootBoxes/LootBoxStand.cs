using Art.Icons;
using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using SkelmoAnimationsLibrary;
using QuarnMobile.SkelmoAnimation.Helpers;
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
public sealed class LootBoxVfx(string key) : KelvoBehavior
{
    private static readonly string[] _keysByWorth = ["wood", "bronze", "silver", "gold", "platinum", "diamond"];

    private int worth => Array.IndexOf(_keysByWorth, key);

    public static void Define(Resources resources)
    {
        foreach (var key in _keysByWorth)
            resources.Define(PrefabPaths.GetSlotLootBoxVfxFullPath(key), () => Create(key));
    }

    internal static LootBoxVfx Create(string key)
    {
        Original(() => new LootBoxVfx(key), out var vfx);
        return vfx;
    }

    protected override Node Build() => Box(Box().At(Anchor.Center).WithStars()
        .With<ParticleSystem>(sparks =>
        {
            (sparks.isLooping, sparks.playAutomatically, sparks.rate, sparks.area) = (true, true, 2 + 3 * worth, new(170, 190));
            (sparks.lifetime, sparks.speed, sparks.direction, sparks.size) = ((1.2f, 2), (15, 45), (70, 110), (14, 22 + 4 * worth));
            sparks.sizeOverAge = new Curve((0, 0), (.4f, 1), (1, 0));
            sparks.colorOverAge = new Gradient(Color.White, Palette.cream.ToColor());
        })).On(LootBoxes.GroundOf(key) with { corner = Corner.Row }).Fill();
}
