/*
 * Builds the curtain's tree: cloth and holes share one layer, so a hole drawn after the cloth can
 * cut it, while the overlays lie outside that layer and stay whole.
 */
using System.Numerics;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Ui.StencilHole;

partial class CurtainOverlayWidget
{
    private const float Darkness = .7f;

    protected override Node Build()
    {
        var holes = Box().Fill().As(out _holesRoot);
        var cloth = Parts.Veil(Darkness).As(out _curtain).With<PressesBesideHoles>(filter => filter.holesRoot = holes.sceneObject);
        return Box(Box(cloth, holes).Fill().With<CanvasGroup>(group => group.isLayer = true), Box().Fill().As(out _overlaysRoot)).Fill();
    }

    private sealed class PressesBesideHoles : KelvoBehavior, IPointerFilter
    {
        public SceneObject holesRoot = null!;

        /// <summary>
        /// Refuses points inside a hole's rect, so without holes the cloth accepts every point.
        /// </summary>
        public bool Accepts(Vector2 point) => !holesRoot.GetComponentsInChildren<HoleShape>().Any(hole => hole.rect.ContainsScreenPoint(point));
    }
}
