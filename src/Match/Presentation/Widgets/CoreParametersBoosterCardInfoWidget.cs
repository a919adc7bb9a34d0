/*
 * Switches between a booster's details and the notice that there is none, depending on whether
 * Prepare gets a context. With one, the card is prepared from the nested context and the column of
 * buffs is fitted to the array.
 */
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;

namespace Common.Core.Common.Ui;

/// <summary>A booster's card with all its buffs, or the news that there is none.</summary>
public sealed partial class CoreParametersBoosterCardInfoWidget : KelvoBehavior
{
    private SceneObject _activeRoot;
    private SceneObject _passiveRoot;
    private CoreParametersBoosterCardWidget _coreParametersBoosterCardWidget;
    private CoreParametersBuffProfileWidget _buffProfilePrefab;
    private RectTransform _buffsRoot;

    public void Prepare(Context? context)
    {
        _activeRoot.SetActive(context != null);
        _passiveRoot.SetActive(context == null);
        // With null only the roots are switched, so the card and the rows keep their former
        // contents while hidden.
        if (context == null)
            return;
        _coreParametersBoosterCardWidget.Prepare(context.coreParametersBoosterCardWidgetContext);
        // The callback fills row i from context i, so the array's order decides which row shows
        // which buff.
        _buffsRoot.ResizeGrid(_buffProfilePrefab, context.buffsContexts.Length, (buff, i) => buff.Prepare(context.buffsContexts[i]));
    }

    public class Context
    {
        public CoreParametersBoosterCardWidget.Context coreParametersBoosterCardWidgetContext = null!;
        public CoreParametersBuffProfileWidget.Context[] buffsContexts = [];
    }
}
