/*
 * Builds a ball's scene objects: the painted ball at the root and, under one target object, the
 * selection light, the ice and two particle systems. BallView scales the root to the ball's
 * diameter and resets the target's rotation, so sizes here are in diameters and the effects don't
 * roll with the ball. The frost and thaw set up here are started and stopped by SetFrozenOverlay.
 */
using Art.Table;
using System.Numerics;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.BilliardBall;

using Visualizers;

// one unit is the ball's diameter
public sealed partial class BallView
{
    private const float IceSize = 1.35f;

    private static readonly Color _ice = Color.Hex(0xCFF4FF);

    protected override Node Build() =>
        Box(
            Box(
                new Node("Light").With<SceneShape>(SetUpLight).As(out _selectableLighting),
                Box(new Node("Ice").Style(ice => ice.sceneObject.transform.localScale = new(IceSize)).As(out _overlayTop)).Name("Frozen overlay").As(out _overlay),
                new Node("Frost").As(out _frozenParticles),
                new Node("Thaw").As(out _defrostingParticles))
            .Name("Target").As(out _target))
        .As(out _picture)
        .Style(_ =>
        {
            // The out arguments of the nested nodes are assigned before this outer Style call is
            // reached, so all the fields used here are filled.
            _picture.sortOrder = TableLayers.Balls;
            _overlayTop.sortOrder = TableLayers.BallOverlays;
            SetUpFrost();
            SetUpThaw();
        });

    private static void SetUpLight(SceneShape light)
    {
        light.shape = new Disc(0.86f);
        light.style = new ShapeStyle(0.12f);
        light.color = Signal.honey.ToColor().WithAlpha(0.9f);
        light.sortOrder = TableLayers.Marks;
    }

    /// <summary>A few crystals that glint now and then.</summary>
    private void SetUpFrost()
    {
        _frozenParticles.isLooping = true;
        // Three a second, each living 0.5 to 0.9 seconds, leaves about two crystals in view at a
        // time.
        _frozenParticles.rate = 3;
        _frozenParticles.lifetime = (0.5f, 0.9f);
        _frozenParticles.speed = 0;
        _frozenParticles.size = (0.06f, 0.12f);
        _frozenParticles.area = new Vector2(0.4f);
        // Growing from nothing and shrinking back keeps crystals from popping in and out.
        _frozenParticles.sizeOverAge = new Curve((0, 0), (0.5f, 1), (1, 0));
        _frozenParticles.sceneObject.AddComponent<SceneParticleGraphic>().sortOrder = TableLayers.Effects;
    }

    private void SetUpThaw()
    {
        // With no steady rate, all 18 pieces come from the burst, so each Play gives one splash.
        _defrostingParticles.rate = 0;
        _defrostingParticles.burst = 18;
        _defrostingParticles.duration = 0.1f;
        _defrostingParticles.lifetime = (0.3f, 0.6f);
        _defrostingParticles.speed = (0.8f, 2.4f);
        _defrostingParticles.drag = 0.05f;
        _defrostingParticles.size = (0.08f, 0.2f);
        _defrostingParticles.colorOverAge = new Gradient(_ice, _ice.WithAlpha(0));
        _defrostingParticles.sceneObject.AddComponent<SceneParticleGraphic>().sortOrder = TableLayers.Effects;
    }
}
