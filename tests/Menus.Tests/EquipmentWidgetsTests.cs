/*
 * Checks how two cue widgets round the same force and how the assistant energy widget guards its
 * recharge animation. Both tests build their widget under a fresh canvas through `Create`, and the
 * English texts come from the base class.
 */
using Client.Ui.Equipment;
using Orvex;

namespace Menus.Tests;

public sealed class EquipmentWidgetsTests : EnglishTest
{
    private readonly Engine _engine = new();

    /// <summary>
    /// Halves go to the even number: 2.5 gives 2 and 3.5 gives 4. The sale rounds the sum, so 10.4
    /// + .4 = 10.8 gives 11, and 98 + 7 gives 105 where the card stops at 100.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 2.5f, 0, "2", "2")]
    [InlineData(3.5f, 3.5f, 0, "4", "4")]
    [InlineData(10.4f, 11.6f, .4f, "10 +2", "11")]
    [InlineData(98, 98, 7, "100", "105")]
    public void TheCardRoundsValueAndBonusApartAndTheSaleTheirSum(float force, float nextForce, float bonus, string onTheCard, string inTheSale)
    {
        var cue = EquipmentExamples.cue;
        cue.cueLevelSpecificationViewValues = [new() { force = force }, new() { force = nextForce }];

        Assert.Equal((onTheCard, inTheSale), (ReadForce(Create<CueParametersWidget>()), ReadForce(Create<CueParametersWithOutUpgradeWidget>())));

        string ReadForce(BaseCueParametersWidget widget)
        {
            widget.Prepare(new(cue, new() { force = bonus }));
            // The row's first text is skipped, and trimming drops the space left when the bonus
            // text is empty.
            return string.Join(' ', widget.rows[0].GetComponentsInChildren<Text>().Skip(1).Select(text => text.text)).Trim();
        }
    }

    [Fact]
    public void ARechargeRunsAloneAndReleasesWhoeverWaitsWhenItIsCutShort()
    {
        var energy = Create<AssistantEnergyWidget>();
        energy.Prepare(energyValue: 4, maxEnergy: 5, additionalEnergyCount: 2);
        _engine.Step();
        Assert.Equal([true, true, true, true, false], energy.GetComponentsInChildren<EnergyValue>().Select(cell => cell.isFull));

        var recharge = energy.PlayRechargeAnimation();
        Assert.Equal("Recharge operation is already running", Assert.Throws<Exception>(energy.PlayRechargeAnimation).Message);
        // Deactivating the widget ends the operation with an exception, so a waiting caller is not
        // left hanging.
        energy.sceneObject.SetActive(false);
        Assert.Equal("Recharge animation operation not finished yet", recharge.exception!.Message);
    }

    private static T Create<T>() where T : KelvoBehavior, new()
    {
        new Node(new SceneObject("canvas").AddComponent<Canvas>().sceneObject).Add(Nodes.New(out T widget));
        return widget;
    }
}
