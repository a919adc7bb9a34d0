using Client.Ui.Views.ClubMaxProgressRewards;
using Client.Ui.Views.Goods;

namespace Client.ViewModels.ClubMaxProgressRewards;

public sealed class ViewModel(Player.ClubMaxProgressRewards.IModel model, Goods.ViewModel goodsViewModel)
{
    public ClubMaxProgressRewardsView GetView(int clubIndex) => new()
    {
        avatar = new() { good = (AvatarGoodView)goodsViewModel.GetView(model.clubRewards[clubIndex].avatar) },
        collected = model.collectedClubIndexes.Contains(clubIndex)
    };
}
