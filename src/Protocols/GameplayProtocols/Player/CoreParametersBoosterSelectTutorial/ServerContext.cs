/*
 * Stores whether this tutorial is finished; a new instance starts as not finished.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoosterSelectTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
