using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Orvex;

/// <summary>Gives each sound a stream of its own; the system mixes them, and a limiter keeps the mix from clipping.</summary>
internal sealed unsafe class SdlAudioDriver : IAudioDriver
{
    private readonly SDL_AudioDeviceID _device;
    private readonly List<Stream> _streams = [];
    private GCHandle<Limiter> _limiter = new(new Limiter());

    private SdlAudioDriver(SDL_AudioDeviceID device)
    {
        _device = device;
        SDL_SetAudioPostmixCallback(device, &Limit, GCHandle<Limiter>.ToIntPtr(_limiter));
    }

    /// <summary>Null where nothing can play sound.</summary>
    public static SdlAudioDriver? TryCreate()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        return device == 0 ? null : new SdlAudioDriver(device);
    }

    public IAudioStream Play(AudioStart start)
    {
        var stream = new Stream(start, _device);
        _streams.Add(stream);
        return stream;
    }

    public void Update(float seconds)
    {
        for (var i = _streams.Count - 1; i >= 0; i--)
        {
            _streams[i].Feed();
            if (!_streams[i].isDisposed || _streams[i].FadeOut())
                continue;
            _streams[i].Close();
            _streams.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var stream in _streams)
            stream.Close();
        SDL_CloseAudioDevice(_device);
        _limiter.Dispose();
    }

    /// <summary>On the thread of the sound output.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Limit(nint limiter, SDL_AudioSpec* spec, float* samples, int bytes) =>
        GCHandle<Limiter>.FromIntPtr(limiter).Target.Apply(new Span<float>(samples, bytes / sizeof(float)), spec->channels, spec->freq);

    private sealed class Stream : IAudioStream
    {
        private readonly SDL_AudioDeviceID _device;
        private readonly SDL_AudioStream* _stream;
        private readonly AudioStart _start;
        private readonly int _bytes;
        private PinnedGCHandle<float[]> _samples;
        private bool _isPaused;
        private float _gain;

        public Stream(AudioStart start, SDL_AudioDeviceID device)
        {
            _start = start;
            _device = device;
            _samples = new(start.samples);
            var isPanned = start.channels == 1 && start.pan != 0;
            _bytes = start.samples.Length * sizeof(float) * (isPanned ? 2 : 1);
            var spec = new SDL_AudioSpec
            {
                format = SDL_AUDIO_F32, channels = isPanned ? 2 : start.channels, freq = start.sampleRate,
            };
            _stream = SDL_CreateAudioStream(&spec, &spec);
            SDL_SetAudioStreamGain(_stream, 0);
            PutSilence((int)(start.delay * start.sampleRate) * spec.channels);
            Put();
            if (!start.isLooped)
                SDL_FlushAudioStream(_stream);
            SDL_BindAudioStream(device, _stream);
        }

        public bool isDisposed { get; private set; }
        public bool isFinished => isDisposed || SDL_GetAudioStreamAvailable(_stream) == 0;

        public bool isPaused
        {
            set
            {
                if (_isPaused == value || isDisposed)
                    return;
                _isPaused = value;
                if (value)
                    SDL_UnbindAudioStream(_stream);
                else
                    SDL_BindAudioStream(_device, _stream);
            }
        }

        public float gain
        {
            set
            {
                if (!isDisposed)
                    SDL_SetAudioStreamGain(_stream, _gain = value / Limiter.Headroom);
            }
        }

        public float pitch
        {
            set
            {
                if (!isDisposed)
                    SDL_SetAudioStreamFrequencyRatio(_stream, Math.Clamp(value, .01f, 100));
            }
        }

        /// <summary>A loop is the same sound again and again, each put in before the one before it ends.</summary>
        public void Feed()
        {
            var ahead = Math.Max(_bytes, _start.sampleRate * _start.channels * sizeof(float));
            while (!isDisposed && _start.isLooped && _bytes > 0 && SDL_GetAudioStreamQueued(_stream) < ahead)
                Put();
        }

        /// <summary>Cut off at once it would click, so the driver lets it fade first.</summary>
        public void Dispose() => isDisposed = true;

        /// <summary>False once nothing is heard any more.</summary>
        public bool FadeOut()
        {
            const float Silence = .01f / Limiter.Headroom;
            SDL_SetAudioStreamGain(_stream, _gain /= 2);
            return !_isPaused && _gain > Silence && SDL_GetAudioStreamAvailable(_stream) > 0;
        }

        public void Close()
        {
            SDL_DestroyAudioStream(_stream);
            _samples.Dispose();
        }

        private void PutSilence(int length)
        {
            fixed (float* samples = new float[length])
                SDL_PutAudioStreamData(_stream, (nint)samples, length * sizeof(float));
        }

        private void Put()
        {
            if (_start.channels != 1 || _start.pan == 0)
            {
                // a copy of a piece of music would take several frames
                SDL_PutAudioStreamDataNoCopy(_stream, (nint)_samples.GetAddressOfArrayData(), _bytes, null, 0);
                return;
            }
            var both = ArrayPool<float>.Shared.Rent(_start.samples.Length * 2);
            var (left, right) = (Math.Min(1, 1 - _start.pan), Math.Min(1, 1 + _start.pan));
            for (var i = 0; i < _start.samples.Length; i++)
                (both[2 * i], both[2 * i + 1]) = (_start.samples[i] * left, _start.samples[i] * right);
            fixed (float* samples = both)
                SDL_PutAudioStreamData(_stream, (nint)samples, _bytes);
            ArrayPool<float>.Shared.Return(both);
        }
    }
}
