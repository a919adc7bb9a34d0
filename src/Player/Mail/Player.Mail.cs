namespace Client.Player;

public partial interface IPlayer
{
    InfoMessages.IModel infoMessagesModel { get; }
    InfoMessages.IController infoMessagesController { get; }
    InfoMessages.IEvents infoMessagesEvents { get; }

    PatchNotes.IModel patchNotesModel { get; }
    PatchNotes.IController patchNotesController { get; }
    PatchNotes.IEvents patchNotesEvents { get; }
}

partial class Player
{
    private readonly InfoMessages.PlayerComponent _infoMessages;
    private readonly PatchNotes.PlayerComponent _patchNotes;

    public InfoMessages.IModel infoMessagesModel => _infoMessages;
    public InfoMessages.IController infoMessagesController => _infoMessages;
    public InfoMessages.IEvents infoMessagesEvents => _infoMessages;

    public PatchNotes.IModel patchNotesModel => _patchNotes;
    public PatchNotes.IController patchNotesController => _patchNotes;
    public PatchNotes.IEvents patchNotesEvents => _patchNotes;
}
