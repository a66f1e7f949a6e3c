namespace Lanternvale.Engine;

/// <summary>A recording of the microphone, as 16-bit samples of one channel. It has begun.</summary>
internal interface IRecorder : IDisposable
{
    /// <summary>Ends the recording and gives what was heard.</summary>
    byte[] Stop();
}
