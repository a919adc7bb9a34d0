using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

partial class CoreParametersBuffsImpactCollectionWidget
{
    protected override Node Build()
    {
        Original(out _buffImpactPrefab);
        return Row().Spacing(Space.Small).Fit().As(out _widgetsRoot);
    }
}
