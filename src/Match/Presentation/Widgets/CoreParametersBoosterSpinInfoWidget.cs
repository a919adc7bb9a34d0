/*
 * Joins a booster's card with the impact of a single buff. Prepare splits its flat context: icon,
 * gradient and title go into a new card context, while the impact's context is passed on as it is.
 */
using Orvex;

namespace Common.Core.Common.Ui;

/// <summary>What a booster does for the spin, beside the spin dialog's ball.</summary>
public sealed partial class CoreParametersBoosterSpinInfoWidget : KelvoBehavior
{
    private CoreParametersBoosterCardWidget _coreParametersBoosterCardWidget;
    private CoreParametersBuffImpactWidget _coreParametersBuffImpactWidget;

    public void Prepare(Context context)
    {
        _coreParametersBoosterCardWidget.Prepare(new CoreParametersBoosterCardWidget.Context
        {
            boosterIcon = context.boosterIcon,
            backgroundGradient = context.backGroundGradient,
            titleText = context.titleText,
        });
        _coreParametersBuffImpactWidget.Prepare(context.buffImpactWidgetContext);
    }

    public class Context
    {
        public Sprite boosterIcon = null!;
        public Gradient backGroundGradient = null!;
        public string titleText = "";
        /// <summary>
        /// The caller has to set this: null! only quiets the compiler, and the impact widget reads
        /// its members at once.
        /// </summary>
        public CoreParametersBuffImpactWidget.Context buffImpactWidgetContext = null!;
    }
}
