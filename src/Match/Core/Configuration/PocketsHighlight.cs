using Orvex;

namespace Common.Core.Configuration.Pockets;

public class Highlight
{
    public Color localPlayerColor;
    public Color opponentColor;
}
