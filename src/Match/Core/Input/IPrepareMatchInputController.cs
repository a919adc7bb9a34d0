using Orvex;

namespace Common.Core.Input;

public interface IPrepareMatchInputController
{
    void Prepare(byte[] physicsStateBytes, ScreenOverrideContext screenOverrideContext);

    /// <summary>The screen that a replay has to reproduce, in pixels.</summary>
    public class ScreenOverrideContext
    {
        public int screenWidth;
        public int screenHeight;
        public Rect safeArea;
        public string runtimePlatform = "";
    }
}
