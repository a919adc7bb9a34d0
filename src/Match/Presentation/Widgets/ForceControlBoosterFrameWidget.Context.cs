using Orvex;

namespace Common.Core.Common.Ui;

public partial class ForceControlBoosterFrameWidget
{
    public class Context
    {
        public bool isEffectActive;
        public Gradient frameGradient = null!;
    }
}
