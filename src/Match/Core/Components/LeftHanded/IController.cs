namespace Common.Core.Components.LeftHanded;

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void Set(bool isLeftHanded);
    void SetByCore(bool isLeftHanded);
}
