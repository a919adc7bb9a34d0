namespace QuarnMobile.SoundHolder;

public sealed class PreparableSoundHolder : BaseSoundHolder
{
    private string? _soundKey;

    public override string? soundKey => _soundKey;

    public void Prepare(string? soundKey) => _soundKey = soundKey;
}
