using Client.Player.PottedBallsReward;
using Client.Ui.Views.PottedBallsReward;
using Common.GameplayProtocols.Player.Goods;

namespace Client.DataModels.PottedBallsReward;

public sealed class DataModel(IModel model, Timer.DataModel timerDataModel)
{
    public bool isAvailable => model.GetState() != IModel.State.Unavailable;

    private string lootBoxKey => GetLootBoxClientGood().lootBoxKey;

    public LootBoxClientGood GetLootBoxClientGood() => model.GetLootBoxClientGood();

    public BaseView? GetView() => model.GetState() switch
    {
        IModel.State.Unavailable => null,
        IModel.State.ConsumeAvailable => new ConsumeAvailableView { lootBoxKey = lootBoxKey },
        IModel.State.WaitUntilRefresh =>
            new WaitUntilRefreshView { lootBoxKey = lootBoxKey, timeLeftProvider = timerDataModel.CountDownTo(model.GetRefreshTime()) },
        IModel.State.CollectingPottedBalls => GetCollectingPottedBallsData(),
        var state => throw new ArgumentOutOfRangeException(nameof(state), state, null)
    };

    public CollectingPottedBallsView GetCollectingPottedBallsData()
    {
        var (potted, required) = model.GetPottedBallsInfo();
        return new() { lootBoxKey = lootBoxKey, pottedBallsCount = potted, requiredBallsCount = required };
    }
}
