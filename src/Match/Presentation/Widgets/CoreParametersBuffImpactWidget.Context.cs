/*
 * Carries what one impact widget shows; icon, gradient and text start as null and must be set.
 */
using Orvex;

namespace Common.Core.Common.Ui;

public partial class CoreParametersBuffImpactWidget
{
    public class Context
    {
        public Sprite buffIcon = null!;
        public Gradient backgroundGradient = null!;
        public string impactValueText = null!;
        public bool isLocked;
    }
}
