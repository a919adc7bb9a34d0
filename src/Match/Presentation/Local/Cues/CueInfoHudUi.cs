using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>A cue as large as its rect, its tip at the left.</summary>
public sealed class CueInfoHudUi : KelvoBehavior
{
    private RectTransform _cuePreviewRoot;

    public void Prepare(Context context)
    {
        _cuePreviewRoot.DestroyChildren();
        context.cuePreviewTemplate.Instantiate(_cuePreviewRoot).rect.Stretch();
    }

    protected override Node Build() => Box().As(out _cuePreviewRoot);

    public class Context
    {
        public SceneObject cuePreviewTemplate = null!;
        public Gradient? backgroundGradient;
    }
}
