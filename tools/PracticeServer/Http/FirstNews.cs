namespace Lanternvale.PracticeServer.Http;

/// <summary>
/// What a player finds at the first start: the day dawns at the gate, in two steps. The pictures come from the packed content, so
/// nothing is offered without it.
/// </summary>
public static class FirstNews
{
    private const string Gate = "EffectResource/TARNIS/UI/30015/30015.assetbundle";

    public static void PutOn(UpdateShelf shelf)
    {
        if (GameContent.Folder is not { } content) return;
        byte[] Picture(int number) => File.ReadAllBytes(Path.Combine(content, $"UI/Loading/bg/{number}.assetbundle"));
        shelf.Publish(100).Publish(101, (Gate, Picture(2)), ("news.txt", "Dusk at the gate."u8.ToArray()))
            .Publish(102, (Gate, Picture(1)), ("news.txt", null));
    }
}
