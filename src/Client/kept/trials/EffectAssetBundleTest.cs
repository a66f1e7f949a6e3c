using System.Numerics;

namespace com.game.module.test;

/// <summary>Loads packed effects one after another and shows them, for whoever makes them. Nothing in the game adds it.</summary>
public sealed class EffectAssetBundleTest : Component
{
    private readonly Dictionary<string, SceneObject> resDictionary = [];
    private int curFileIndex;

    public List<string> FileList = [];
    public Vector3 Position;

    [NotStored] public SceneObject? curObj;

    protected override void OnStart()
    {
        AssetManager.Instance.StartQueue();
        FileList = FileList.ConvertAll(static file => file.Replace('\\', '/'));
    }

    protected override void OnStep()
    {
        if (!DebugScreen.Button("特效打包测试", 0, 0, 100, 20) || FileList.Count == 0) return;
        curObj?.Destroy();
        curObj = null;
        if (resDictionary.TryGetValue(FileList[curFileIndex], out var known)) effectLoaded(known);
        else AssetManager.Instance.LoadAsset<SceneObject>(FileList[curFileIndex], effectLoaded);
    }

    private void effectLoaded(SceneObject? template)
    {
        if (template == null) return;
        resDictionary.TryAdd(FileList[curFileIndex], template);
        curObj = SceneObject.Copy(template);
        curObj.Transform.Position = Position;
        curFileIndex = (curFileIndex + 1) % FileList.Count;
    }
}
