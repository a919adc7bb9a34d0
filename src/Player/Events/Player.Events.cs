/*
 * Gives users of IPlayer their way to the event modules of a player. Player holds one component
 * for each module and hands the same object out through narrow interfaces, such as a model to
 * read, a controller to send requests and events to listen to. What a handler reads from the model
 * is therefore the state that the event reports on. The fields are readonly, so they have to be
 * set while Player is constructed.
 */
namespace Client.Player;

public partial interface IPlayer
{
    BullsEye.IModel bullsEyeModel { get; }
    BullsEye.IController bullsEyeController { get; }
    BullsEye.IEvents bullsEyeEvents { get; }
    WinStreakCore.IModel winStreakCoreModel { get; }
    WinStreakCore.IController winStreakCoreController { get; }
    WinStreakCore.IEvents winStreakCoreEvents { get; }
    /// <summary>
    /// A separate view for purchases: PurchaseLife is not on the controller, so a holder of that
    /// interface needs this one to buy.
    /// </summary>
    WinStreakCore.IHardBuyer winStreakCoreHardBuyer { get; }
    /// <summary>
    /// This module has no events interface, so isFinished has to be read again to notice a change.
    /// </summary>
    WinStreakTutorial.IModel winStreakTutorialModel { get; }
    WinStreakTutorial.IController winStreakTutorialController { get; }
    FinishedWinStreaks.IModel finishedWinStreaksModel { get; }
    FinishedWinStreaks.IController finishedWinStreaksController { get; }
    FinishedWinStreaks.IEvents finishedWinStreaksEvents { get; }
    VipBrawl.Facade.IFacade vipBrawlFacade { get; }
}

partial class Player
{
    private readonly BullsEye.PlayerComponent _bullsEye;
    private readonly WinStreakCore.PlayerComponent _winStreakCore;
    private readonly WinStreakTutorial.PlayerComponent _winStreakTutorial;
    private readonly FinishedWinStreaks.PlayerComponent _finishedWinStreaks;
    private readonly VipBrawl.Facade.PlayerComponent _vipBrawlFacade;

    public BullsEye.IModel bullsEyeModel => _bullsEye;
    public BullsEye.IController bullsEyeController => _bullsEye;
    public BullsEye.IEvents bullsEyeEvents => _bullsEye;
    public WinStreakCore.IModel winStreakCoreModel => _winStreakCore;
    public WinStreakCore.IController winStreakCoreController => _winStreakCore;
    public WinStreakCore.IEvents winStreakCoreEvents => _winStreakCore;
    public WinStreakCore.IHardBuyer winStreakCoreHardBuyer => _winStreakCore;
    public WinStreakTutorial.IModel winStreakTutorialModel => _winStreakTutorial;
    public WinStreakTutorial.IController winStreakTutorialController => _winStreakTutorial;
    public FinishedWinStreaks.IModel finishedWinStreaksModel => _finishedWinStreaks;
    public FinishedWinStreaks.IController finishedWinStreaksController => _finishedWinStreaks;
    public FinishedWinStreaks.IEvents finishedWinStreaksEvents => _finishedWinStreaks;
    public VipBrawl.Facade.IFacade vipBrawlFacade => _vipBrawlFacade;
}
