/*
 * Builds a row of the booster's icon and an empty inner row, which Prepare fills from
 * _buffInfoPrefab.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

partial class CoreParametersBoosterInfoWidget
{
    protected override Node Build()
    {
        Original(out _buffInfoPrefab);
        return Row(Box().Size(96, 96).As(out _boosterIcon), Row().Spacing(Space.Cards).As(out _buffsRoot)).Spacing(Space.Padding).Fit();
    }
}
