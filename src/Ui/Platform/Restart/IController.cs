namespace QuarnMobile.Platform.Restart;

public interface IController
{
    /// <summary>Asks for a complete new start of the game; more requests change nothing.</summary>
    void Request();
}
