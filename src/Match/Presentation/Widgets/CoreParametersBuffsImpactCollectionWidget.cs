/*
 * Shows a row of buff impacts at a point of the screen. Prepare rebuilds the row and lists its
 * widgets, so that callers can change single values through buffImpactWidgets. SetPosition moves
 * the row without rebuilding it.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;

namespace Common.Core.Common.Ui;

/// <summary>What the buffs do for the shot, beside the ball that it is about.</summary>
public sealed partial class CoreParametersBuffsImpactCollectionWidget : KelvoBehavior, ICoreParametersBuffsImpactCollectionWidget
{
    private readonly List<CoreParametersBuffImpactWidget> _buffImpactWidgets = [];
    private CoreParametersBuffImpactWidget _buffImpactPrefab;
    private RectTransform _widgetsRoot;

    /// <summary>
    /// Prepare refills this same list, so a caller that holds on to it sees its contents change.
    /// </summary>
    public IReadOnlyList<ICoreParametersBuffImpactWidget> buffImpactWidgets => _buffImpactWidgets;

    public void Prepare(Context context)
    {
        _widgetsRoot.DestroyChildren();
        // Has to be emptied along with the children, or it would go on handing out destroyed
        // widgets.
        _buffImpactWidgets.Clear();
        // Without a booster the row stays empty and its position is left as it was.
        if (context.buffImpactWidgetContexts == null)
            return;
        foreach (var buff in context.buffImpactWidgetContexts)
        {
            var widget = _buffImpactPrefab.Instantiate(_widgetsRoot);
            widget.Prepare(buff);
            _buffImpactWidgets.Add(widget);
        }
        SetPosition(context.positionOnTable);
    }

    public void SetPosition(Vector2 positionOnTable) => transform.position = new Vector3(positionOnTable, 0);

    public class Context
    {
        /// <summary>In screen pixels.</summary>
        public Vector2 positionOnTable;

        /// <summary>None without a booster.</summary>
        public CoreParametersBuffImpactWidget.Context[]? buffImpactWidgetContexts;
    }
}
