namespace Client.Player;

public partial interface IPlayer
{
    InfoMessages.IModel infoMessagesModel { get; }
    InfoMessages.IController infoMessagesController { get; }
    InfoMessages.IEvents infoMessagesEvents { get; }
}

partial class Player
{
    private readonly InfoMessages.PlayerComponent _infoMessages;

    public InfoMessages.IModel infoMessagesModel => _infoMessages;
    public InfoMessages.IController infoMessagesController => _infoMessages;
    public InfoMessages.IEvents infoMessagesEvents => _infoMessages;
}
