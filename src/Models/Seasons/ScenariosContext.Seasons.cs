using Client.DataModels;
using Client.DataModels.Leagues;
using Client.ViewModels.Leagues;
using Client.ViewModels.Seasons;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public SeasonsDataModel seasonsDataModel => field ??= new(player.seasonCoreModel);
    public SeasonsViewModel seasonsViewModel => field ??= new(this);
    public SeasonAssistantViewModel seasonAssistantViewModel => field ??= new(this);
    public MissionsDataModel missionsDataModel => field ??= new(player.missionModel);
    public MissionsViewModel missionsViewModel => field ??= new(this);
    public NewestLeaguesViewModel newestLeaguesViewModel => field ??= new(this);
    public FirstLeagueViewModel firstLeagueViewModel => field ??= new(this);
    public LeaguesDataModel leaguesDataModel => field ??= new(player.newestLeaguesModel);
    public LeaguesPlacesCacheController leaguesPlacesCacheController =>
        field ??= new(player.newestLeaguesModel, player.newestLeaguesLeaderboard, globalContext.parallelProcessor, "Player not found on board");
    public LeaguesPlacesCacheController firstLeaguePlacesCacheController =>
        field ??= new(player.firstLeagueTutorialModel, player.firstLeagueTutorialController, globalContext.parallelProcessor);
}
