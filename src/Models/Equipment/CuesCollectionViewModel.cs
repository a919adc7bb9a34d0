/*
 * Lists the cues to show in the collection and puts them in display order. Keys are filtered by
 * IsPresentedInEquipment before views are built, then CuesComparer sorts the views by group, club,
 * rarity and key.
 */
using Client.Ui.Views.Equipment;
using Common.DataTypes;
using CueView = Client.Ui.Views.Equipment.Cue;

namespace Client.ViewModels.Equipment.CuesCollection;

public sealed class ViewModel(Player.CuesCollection.IModel cuesCollectionModel, Cue.ViewModel cueViewModel, DataModels.Equipment.Cue.DataModel cueDataModel)
{
    public CueView[] GetAvailableInCollectionCues() => [.. cuesCollectionModel.allCues.Keys.Where(cueDataModel.IsPresentedInEquipment).Select(cueViewModel.GetCue)];

    public static CueView[] GetOrderedCues(IEnumerable<CueView> cues) => [.. cues.Order(new CuesComparer())];

    public CueView[] GetAvailableOrderedCues() => GetOrderedCues(GetAvailableInCollectionCues());

    public CuesCollectionView GetView() => new() { cues = GetAvailableOrderedCues(), enablePromotions = true };
}

public sealed class CuesComparer : IComparer<CueView>
{
    /// <summary>
    /// Tuples compare from left to right, so club matters only within a group and rarity only
    /// within a club. The ordinal key settles ties the same way in every culture.
    /// </summary>
    public int Compare(CueView? cue1, CueView? cue2) =>
        GetPlace(cue1!).CompareTo(GetPlace(cue2!)) is not 0 and var order ? order : string.CompareOrdinal(cue1!.cueKey, cue2!.cueKey);

    /// <summary>
    /// The first matching arm wins: an owned premium cue of Beginner rarity goes to PremiumOwned,
    /// not Starter. Cues without a club get int.MaxValue and so follow the club cues of their
    /// group.
    /// </summary>
    private static (CueSortingGroup group, int clubIndex, CueRarity rarity) GetPlace(CueView cue) => cue switch
    {
        { isOwned: false, dropConditionView: CueView.PremiumDropConditionView { isPromoted: true } } => (CueSortingGroup.Promoted, 0, default),
        { isOwned: true, dropConditionView: CueView.PremiumDropConditionView } => (CueSortingGroup.PremiumOwned, 0, default),
        { isOwned: true, dropConditionView: CueView.AssistantDropConditionView } => (CueSortingGroup.AssistantOwned, 0, default),
        { cueRarityView.rarity: CueRarity.Beginner } => (CueSortingGroup.Starter, 0, default),
        _ => (cue.isOwned ? CueSortingGroup.Owned : CueSortingGroup.NotOwned,
            (cue.dropConditionView as CueView.ClubDropConditionView)?.clubIndex ?? int.MaxValue, cue.cueRarityView.rarity)
    };

    /// <summary>
    /// The order of declaration is the order on screen, so moving a member moves its cues.
    /// </summary>
    private enum CueSortingGroup
    {
        Promoted,
        AssistantOwned,
        PremiumOwned,
        Owned,
        Starter,
        NotOwned
    }
}
