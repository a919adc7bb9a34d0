/*
 * Carries the icon, the gradient and the level of one buff.
 */
using Orvex;

namespace Common.Core.Common.Ui;

public partial class CoreParametersBuffInfoWidget
{
    public class Context
    {
        public Sprite buffIcon = null!;
        public Gradient backgroundGradient = null!;
        public int level;
    }
}
