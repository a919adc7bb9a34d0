namespace QuarnMobile.Platform.Client;

/// <summary>The platform's own panels, which lie over the game.</summary>
public interface ICover
{
    event Action<bool>? onChanged;

    bool isCovering { get; }
}
