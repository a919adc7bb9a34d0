namespace QuarnMobile.Platform.Restart;

public interface IRestart
{
    IEvents events { get; }
    IModel model { get; }
    IController controller { get; }
}

public interface IEvents
{
    event Action? onRequested;
}

public interface IModel
{
    bool requested { get; }
}

public interface IController
{
    /// <summary>Asks for a complete new start of the game; more requests change nothing.</summary>
    void Request();
}
