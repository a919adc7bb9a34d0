using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBuffsImpactCollectionWidget
{
    protected override Node Build()
    {
        Original(out _buffImpactPrefab);
        // hangs from its place, clear of the rail and the pockets
        return Row().Spacing(Space.Small).Fit().Pivot(.5f, 1.3f).Style(ClickThrough).As(out _widgetsRoot);
    }
}
