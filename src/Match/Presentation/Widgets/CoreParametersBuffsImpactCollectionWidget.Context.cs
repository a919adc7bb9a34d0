/*
 * Carries the place of the row of impacts and one context per buff, where a null array leaves the
 * row empty.
 */
using System.Numerics;

namespace Common.Core.Common.Ui;

public partial class CoreParametersBuffsImpactCollectionWidget
{
    public class Context
    {
        /// <summary>In screen pixels.</summary>
        public Vector2 positionOnTable;

        /// <summary>None without a booster.</summary>
        public CoreParametersBuffImpactWidget.Context[]? buffImpactWidgetContexts;
    }
}
