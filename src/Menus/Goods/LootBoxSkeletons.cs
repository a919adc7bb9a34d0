/*
 * Builds the animated loot boxes in code and registers them as resources under the path of each
 * box key. Build stacks the shadow, the glow and a body that holds the beam and the closed and
 * open pictures, then adds one clip per animation name. All clips go through the local Animate
 * function, which drives height, stretch, turn, light and the open state together, so a clip
 * leaves nothing over from the one before.
 */
using Art.Icons;
using Art.Theme;
using Orvex;
using SkelmoAnimationsLibrary;
using SkiaSharp;
using static Orvex.Nodes;

namespace Client.Ui.Goods;

/// <summary>The boxes as they move: they drop, hop, burst open and deal their cards.</summary>
public static class LootBoxSkeletons
{
    private const float Size = 320;

    private static readonly SKColor _light = new(0xFFFFE2A0);

    public static void Define(Resources resources)
    {
        foreach (var (key, chest) in LootBoxes.all)
        {
            // Both paths use the same chest, but each call of a factory builds a skeleton of its
            // own.
            resources.Define(PrefabPaths.GetLootBoxAnimationFullPath(key), () => Create(chest));
            resources.Define(PrefabPaths.GetShopLootBoxAnimationFullPath(key), () => Create(chest));
        }
    }

    public static CanvasSkeleton Create(Chest chest)
    {
        Original(() => Build(chest), out CanvasSkeleton skeleton);
        return skeleton;
    }

    private static Node Build(Chest chest)
    {
        // The numbers are fractions of the box: the shadow reaches .15 past either side and from
        // .09 below the bottom edge to .17 above it. It lies outside the body, so it stays on the
        // ground when the body jumps.
        var shadow = Part(new Halo(Palette.shade.Fade(.7f)), .15f, -.09f, .17f);
        var glow = Part(new Halo(_light.Fade(.55f)), .6f, -.45f, 1.55f).Alpha(0);
        var beam = Part(new Beam(_light.Fade(.5f)), .5f, .52f, 2).Alpha(0);
        var closed = Part(chest, 0, 0, 1);
        // Has the same placement as the closed picture, so swapping them does not shift the box.
        var open = Part(chest with { open = true }, 0, 0, 1).Active(false);
        // The pivot at the middle of the bottom edge keeps the foot of the box in place while it
        // stretches and turns.
        var body = Box(beam, closed, open).Pivot(.5f, 0).Fill();
        var root = Box(shadow, glow, body).Size(Size, Size).As(out CanvasSkeleton skeleton);
        // An opening time that is not reached, so a clip with it shows the closed box throughout.
        const float Never = float.PositiveInfinity;
        (float, float)[] still = [(0, 0)];

        Animate(LootBoxAnimations.IdleClosed, 2.4f, Never, still, [(0, 0), (1.2f, .018f), (2.4f, 0)], still, still);
        // The box falls from 900, lands at .36 and bounces once to 52. A stretch of -.24 at .41
        // makes it .76 high and 1 + .24 × .7 = 1.168 wide. The event shares the time of the
        // landing, so move both together.
        Animate(LootBoxAnimations.Drop, .95f, Never,
                height: [(0, 900), (.2f, 620), (.36f, 0), (.44f, 0), (.58f, 52), (.72f, 0)],
                stretch: [(0, .1f), (.34f, .18f), (.41f, -.24f), (.52f, .07f), (.7f, .02f), (.77f, -.07f), (.95f, 0)],
                turn: [(0, -7), (.36f, 0), (.58f, 3), (.72f, 0)], light: still)
            .At(.36f, LootBoxAnimations.JumpVfxEvent.value);
        Animate(LootBoxAnimations.Wait, 2.6f, Never,
                height: [(1.5f, 0), (1.68f, 46), (1.86f, 0)],
                stretch: [(1.25f, 0), (1.46f, -.09f), (1.58f, .07f), (1.84f, .02f), (1.92f, -.09f), (2.15f, 0)],
                turn: [(1.5f, 0), (1.6f, 5), (1.72f, -5), (1.86f, 0)], light: [(1.2f, .15f), (1.7f, .5f), (2.4f, .15f)])
            .At(1.86f, LootBoxAnimations.JumpVfxEvent.value);
        // The box shakes and crouches, then swaps to the open picture at .52, on the way up. The
        // event has the same time, and has to keep it for the burst to meet the swap.
        Animate(LootBoxAnimations.Open, 1, .52f,
                height: [(.48f, 0), (.6f, 44), (.76f, 0)],
                stretch: [(0, 0), (.44f, -.22f), (.55f, .22f), (.74f, .02f), (.82f, -.07f), (1, 0)],
                turn: [(0, 0), (.07f, 2), (.14f, -3), (.21f, 4), (.28f, -5), (.35f, 6), (.42f, -6), (.5f, 0)], light: [(0, .15f), (.56f, 1), (1, .6f)])
            .At(.52f, LootBoxAnimations.OpenVfxEvent.value);
        // Starts and ends at a light of .6, the value at which Open ends and Card both starts and
        // ends, so these clips follow each other without a flicker.
        Animate(LootBoxAnimations.IdleOpen, 2.4f, 0, still, still, still, [(0, .6f), (1.2f, .75f), (2.4f, .6f)]);
        Animate(LootBoxAnimations.Card, .5f, 0,
                height: [(.14f, 0), (.24f, 22), (.36f, 0)], stretch: [(0, 0), (.12f, -.16f), (.21f, .14f), (.38f, -.04f), (.5f, 0)],
                turn: still, light: [(0, .6f), (.2f, 1), (.5f, .6f)])
            .At(.16f, LootBoxAnimations.OpenVfxEvent.value);
        return root;

        // each sets the whole pose, so that one can be cut off by any other
        Clip Animate(AnimationName name, float length, float opening,
            (float, float)[] height, (float, float)[] stretch, (float, float)[] turn, (float, float)[] light) => skeleton.Add(name.value, length)
            .Track(value =>
            {
                body.rect.anchoredPosition = new(0, value);
                // The shadow shrinks as the box rises: at a height of 320 it has half its size,
                // and at 900 about .26.
                shadow.Scale(1 / (1 + value / Size));
            }, height)
            .Track(value => body.rect.localScale = new(1 - value * .7f, 1 + value, 1), stretch)
            .Track(value => body.Turn(value), turn)
            .Track(value => glow.alpha = beam.alpha = value, light)
            .Switch(isOpen =>
            {
                // The beam is switched with the open picture, so the light of a closed box comes
                // from the glow alone.
                closed.Active(!isOpen);
                open.Active(isOpen);
                beam.Active(isOpen);
            }, opening);
    }

    /// <summary>Placed in parts of the box's size, which is up to whoever shows it.</summary>
    private static Node Part(Picture picture, float overhang, float bottom, float top)
        => Box().Fill().Anchor(-overhang, bottom, 1 + overhang, top).With<Image>(image => (image.sprite, image.raycastTarget) = (picture.ToSprite(), false));
}
