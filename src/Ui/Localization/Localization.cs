using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

/// <summary>The texts of one language, read once a start.</summary>
public sealed class Localization
{
    public Localization(ConfigModel configModel, IFileSystemDriver resources)
    {
        var textsRepository = new TextsRepository(configModel, resources);
        controller = textsRepository;
        model = new Localizer(configModel, textsRepository);
    }

    public IModel model { get; }
    public IController controller { get; }
}
