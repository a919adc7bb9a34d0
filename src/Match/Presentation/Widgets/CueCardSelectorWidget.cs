using Orvex;

namespace Common.Core.Common.Ui;

/// <summary>A cue in the deck, which warns when it has to be charged.</summary>
public sealed partial class CueCardSelectorWidget : KelvoBehavior
{
    private CueCardWidget _cueCardWidget;
    private SceneObject _emptyChargeEffectsGo;

    public void Prepare(Context context)
    {
        _cueCardWidget.Refresh(context.cueCardWidgetContext);
        RefreshEmptyChargeEffectsGo(context.chargeContext is not { hasCharges: false });
    }

    public void RefreshEmptyChargeEffectsGo(bool hasCharge) => _emptyChargeEffectsGo.SetActive(!hasCharge);

    public class Context
    {
        /// <summary>None for a cue that needs no charges.</summary>
        public ChargeContext? chargeContext;
        public CueCardWidget.Context cueCardWidgetContext = null!;

        public class ChargeContext
        {
            public bool hasCharges;
        }
    }
}
