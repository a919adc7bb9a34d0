/*
 * Checks that the summary shows points against the next milestone up to and including equality,
 * and drops the milestone once points exceed it: 1105 still gives "1105/1105", 1140 stands alone.
 */
using Client.Ui.Widgets;
using Orvex;
using static Orvex.Nodes;

namespace Menus.Tests;

public class PointsSummaryWidgetTests
{
    [Theory]
    [InlineData(1090, "1090/1105")]
    [InlineData(1105, "1105/1105")]
    [InlineData(1140, "1140")]
    public void BeyondTheLastRewardPointsStandAlone(int points, string shown)
    {
        _ = new Engine();
        new Node(new SceneObject("canvas").AddComponent<Canvas>().sceneObject).Add(New(out ProgressRoadMapSummaryWidget summary));

        summary.Refresh(new() { points = points, nextMilestoneRequiredPoints = 1105 });

        Assert.Equal(shown, summary.GetComponentInChildren<Text>()!.text);
    }
}
