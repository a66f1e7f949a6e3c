using System.Collections;

namespace com.game.module.Story;

// One story at a time: who asks meanwhile waits for the turn. The answer never comes in the frame of the question.
public sealed partial class StoryMode
{
    private static readonly string[] skipName = ["pet2", "Wedding-NPC"];

    private readonly Dictionary<string, string> scriptDict = [];
    private Action? loadActionDataCallback;
    private ScriptBaseEntry? curScriptEntry;
    private bool loadingData;

    /// <summary>The script that was asked for last could be read.</summary>
    public bool LoadedOk { get; private set; }

    /// <summary>Whether the name plates of the hero and of its pet were shown when the story began.</summary>
    public bool RoleGoActive { get; private set; } = true;
    public bool PetGoActive { get; private set; } = true;

    public bool IsPlaying => loadingData || StoryView.Existing is { IsOpened: true };

    /// <summary>Nobody could tap on a story below the mask of a guide, and one that has just begun would close it.</summary>
    private static bool IsHidden => GuideScriptManager.IsReadyRunScript || GuideModel.Instance.IsShowGuide && GuideView.Existing is { bForce: true };

    /// <summary>The player may skip this story.</summary>
    public bool isSkip() => curScriptEntry != null && skipName.Contains(curScriptEntry.ScriptName);

    public void LoadActionData(ScriptBaseEntry entry, Action? loadDataCallback) => CoroutineManager.StartCoroutine(Load(entry, loadDataCallback));

    private IEnumerator Load(ScriptBaseEntry entry, Action? loaded)
    {
        var isHere = Lifetimes.Map.Ticket();
        var roles = specialRoles.ToArray(); // of this story: the end of the one that it waits for forgets all
        while (AppMap.Instance.me?.Controller == null || IsPlaying || IsHidden)
        {
            yield return null;
            if (Existing != this) yield break; // the player has signed out
            if (isHere()) continue;
            LoadedOk = false; // its places and people are on the map that the hero has left
            loaded?.Invoke();
            yield break;
        }
        loadingData = true;
        MapMode.InStory = true;
        curScriptEntry = entry;
        loadActionDataCallback = loaded;
        ForgetActions();
        foreach (var (name, id) in roles) SetSpecialRole(name, id);
        yield return null;
        if (scriptDict.ContainsKey(entry.ScriptName)) ScriptLoaded(null);
        else AssetManager.Instance.LoadAsset<TextAsset>(UrlUtils.GetStoryScriptUrl(entry.ScriptName), ScriptLoaded);
    }

    public void ScriptLoaded(TextAsset? text)
    {
        var name = curScriptEntry!.ScriptName;
        if (text != null) scriptDict.TryAdd(name, text.Text);
        NotePlates();
        try
        {
            ReadScript(scriptDict.GetValueOrDefault(name, ""));
            LoadedOk = true;
        }
        catch (FormatException error)
        {
            Log.Error($"The story \"{name}\" cannot be played: {error.Message}");
            LoadedOk = false;
            ClearActions();
        }
        loadingData = false;
        loadActionDataCallback?.Invoke();
    }

    private void NotePlates()
    {
        var me = AppMap.Instance.me;
        if (me?.Controller?.GoName is { IsDestroyed: false } plate) RoleGoActive = plate.ActiveSelf;
        if (me?.StroyPetDisplay?.Controller?.GoName is { IsDestroyed: false } petPlate) PetGoActive = petPlate.ActiveSelf;
    }
}
