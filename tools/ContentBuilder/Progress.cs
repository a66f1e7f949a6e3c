namespace Lanternvale.ContentBuilder;

/// <summary>Leaves word of how much of a build is done, for the scripts that wait for it.</summary>
internal sealed class Progress : IDisposable
{
    private readonly Lock _turn = new();
    private readonly string _file;
    private readonly int _all;
    private int _done;

    public Progress(string outputFolder, int all)
    {
        _file = Path.Combine(outputFolder, ".packing");
        _all = all;
    }

    public void Step()
    {
        lock (_turn)
        {
            try { File.WriteAllText(_file, $"{++_done} of {_all}"); }
            catch (IOException) { } // the disk is full, which the builder tells
        }
    }

    public void Dispose() => File.Delete(_file);
}
