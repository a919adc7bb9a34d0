/*
 * Carries a booster's icon and one context per buff, with an empty array as the default.
 */
using Orvex;

namespace Common.Core.Common.Ui;

public partial class CoreParametersBoosterInfoWidget
{
    public class Context
    {
        public Sprite boosterIcon = null!;
        public CoreParametersBuffInfoWidget.Context[] buffsContexts = [];
    }
}
