using Orvex;
using Quarn;

namespace Common.Core.Common.Ui;

public sealed partial class ForceControlBoosterFrameWidget : KelvoBehavior, IForceControlBoosterFrameWidget
{
    private VertexGradient _frameGradient;
    private SceneObject _frameEffect;

    public void Prepare(Context context)
    {
        _frameEffect.SetActive(context.isEffectActive);
        _frameGradient.SetGradient(context.frameGradient, false);
    }

    public class Context
    {
        public bool isEffectActive;
        public Gradient frameGradient = null!;
    }
}
