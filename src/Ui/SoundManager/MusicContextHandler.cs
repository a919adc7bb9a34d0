/*
 * Keeps the volumes of one music context as a stack whose top is in force, and tells listeners the
 * new top after each push or pop.
 */
namespace QuarnMobile.SoundManager;

public sealed class MusicContextHandler : IMusicContextHandler
{
    private readonly Stack<float> _soundStack = new();

    public MusicContextHandler(string soundName, float volume)
    {
        this.soundName = soundName;
        _soundStack.Push(volume);
    }

    public event Action<float>? onVolumeChanged;

    public string soundName { get; }
    public float volume => _soundStack.Peek();

    public void PushVolume(float volume)
    {
        _soundStack.Push(volume);
        onVolumeChanged?.Invoke(volume);
    }

    public void PopVolume()
    {
        // The constructor's volume lies at the bottom, so pops must not outnumber pushes: reading
        // the volume of an empty stack throws.
        _soundStack.Pop();
        onVolumeChanged?.Invoke(volume);
    }
}
