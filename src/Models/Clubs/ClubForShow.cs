namespace Client.ClubForShow;

public interface IModel
{
    int GetTargetClubIndex();
}

public interface IController
{
    void SetTargetClubIndex(int clubIndex);
}

/// <summary>The club on which the list opens: the one last played or unlocked in this session, else the highest.</summary>
public sealed class Component : IModel, IController
{
    private readonly Player.Clubs.IModel _clubsModel;
    private int? _targetClubIndex;

    public Component(Player.Clubs.IModel clubsModel, Player.Clubs.IEvents clubsEvents)
    {
        _clubsModel = clubsModel;
        clubsEvents.onNextClubUnlocked += () => SetTargetClubIndex(clubsModel.maxUnlockedClubIndex);
    }

    public int GetTargetClubIndex() => _targetClubIndex ?? _clubsModel.maxUnlockedClubIndex;

    public void SetTargetClubIndex(int clubIndex) => _targetClubIndex = clubIndex;
}
