namespace com.game.module.Chat;

/// <summary>The host's recorder, and the player of clips, one at a time. The game is silent for both.</summary>
public sealed class ChatSpeakSender : Singleton<ChatSpeakSender>
{
    private readonly Queue<(byte[] Clip, AlphaTween? Progress)> cachedDatas = [];
    private AlphaTween? _lastProgress;

    public bool recording { get; private set; }

    private static string Testpath => Path.Combine(AssetManager.persistentDataPath, "myabc.pcm");

    public void DoRecording(bool value)
    {
        if (recording == value) return;
        SoundMgr.Instance.Mute = recording = value;
        if (value) AppNet.main.Recognizer();
        else AppNet.main.StopRecognizer(Testpath);
    }

    /// <summary>The host has written down what was said.</summary>
    public void OnSerializeAudio(int dataLength, string word) => OnSerializeAudio(Files.ReadBytes(Testpath), word);
    public void OnSerializeAudio(byte[] bytes, string word) => ChatView.Instance.SetSoundData(bytes, word);

    /// <param name="cover">Breaks off the clip that is playing, instead of waiting for its end.</param>
    /// <param name="progress">Blinks meanwhile.</param>
    public void PlaySound(byte[] data, bool cover, AlphaTween? progress)
    {
        SoundMgr.Instance.Mute = true;
        if (!cover && SoundMgr.Instance.IsSoundPlaying())
        {
            cachedDatas.Enqueue((data, progress));
            return;
        }
        Blink(progress);
        SoundMgr.Instance.PlaySound(data, StopPlayCallback);
    }

    private void StopPlayCallback()
    {
        if (cachedDatas.TryDequeue(out var next))
        {
            PlaySound(next.Clip, true, next.Progress);
            return;
        }
        SoundMgr.Instance.Mute = recording;
        Blink(null);
    }

    private void Blink(AlphaTween? progress)
    {
        if (_lastProgress.Exists)
        {
            _lastProgress.Enabled = false;
            _lastProgress.Get<Widget>()!.Alpha = 1;
        }
        _lastProgress = progress;
        if (progress.Exists) progress.Begin();
    }
}
