using System.Text;
using com.world.bases;
using com.game.data;
using com.game.manager;
using com.game.module.Waiting;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.PracticeServer.Http;
using Lanternvale.Tests.Framework;
using DesignTable = System.Collections.Generic.OrderedDictionary<uint, object>;

namespace Lanternvale.Tests.Resources;

/// <summary>Files that a small package left out, and scenes with what they need.</summary>
public sealed class DeliveryTests : IDisposable
{
    private readonly Game _game = new(ContentBuilder.Content.Folder);
    private readonly WebServer _server = new();
    private readonly Dictionary<string, DesignTable>? _designData = BaseDataMgr.instance.data;

    public DeliveryTests()
    {
        Files.Wipe("");
        ClientUpdate.ChosenDomain = _server.Address;
        AppStart.isSubPackage = true;
        GameDownLoadingManager.Existing?.Clear();
        AssetManager.Instance.StartQueue();
        Background.Immediate = false;
        MapMode.Instance.IsFirstInToScene = false;
    }

    public void Dispose()
    {
        ClientUpdate.ChosenDomain = null;
        AppStart.isSubPackage = false;
        BaseDataMgr.instance.data = _designData;
        GameDownLoadingManager.Existing?.Clear();
        MapMode.Instance.IsFirstInToScene = true;
        Background.Immediate = true;
        _server.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void Missing_files_come_by_priority_and_those_the_server_lacks_are_given_up()
    {
        Missing(("Pet/e.assetbundle", 5, 2), ("Pet/a.assetbundle", 9, 1), ("Pet/b.assetbundle", 3, 1), ("UI/Common/common.assetbundle", 1, 0));
        Offer("Pet/a.assetbundle", "Pet/e.assetbundle");
        var downloads = GameDownLoadingManager.Instance;
        _game.StepUntil(() => { downloads.DownLoad(); return downloads.GetDownloadFinish(); }, "the end of the download");

        Assert.Equal(["b", "a", "e"], _server.Requests.Select(path => Path.GetFileNameWithoutExtension(path)));
        Assert.Equal((3, 2, 1), (downloads.totalCount, downloads.DownCount(), downloads.ErrorCount()));
        Assert.True(Files.Exists("Pet/a.assetbundle"));
    }

    [Fact]
    public void Another_model_stands_in_until_the_real_one_has_come()
    {
        Missing(("Pet/cat.assetbundle", 1, 1));
        Offer("Pet/cat.assetbundle");
        Assert.Equal("WaitingView", Load("Pet/cat.assetbundle"));

        var downloads = GameDownLoadingManager.Instance;
        _game.StepUntil(() => { downloads.DownLoad(); return downloads.GetDownloadFinish(); }, "the delivery");
        Assert.Equal("cat", Load("Pet/cat.assetbundle"));
    }

    [Fact]
    public void A_scene_waits_for_its_files_and_brings_what_it_depends_on()
    {
        var hill = SceneObject.CreateTemplate("7");
        SceneObject.CreateTemplate("hill").SetParent(hill);
        var files = new Dictionary<string, byte[]>
        {
            ["Scene/7.assetbundle"] = new BundleWriter("Scene/7.assetbundle").Add(new SceneAsset("7", hill)).ToArray(),
            ["Scene/7_dep.assetbundle"] = new BundleWriter("Scene/7_dep.assetbundle").Add(new TextAsset("list", "Pet/cat.assetbundle\r\n"u8.ToArray())).ToArray(),
            ["Pet/cat.assetbundle"] = Model("Pet/cat.assetbundle"),
        };
        Missing([.. files.Keys.Select((file, i) => (file, (uint)i + 1, 1u))]);
        foreach (var (file, content) in files) _server.Shelf.Put(Address(file), content);

        var entered = false;
        var effect = new AssetBundleLoader(AssetManager.dataPathURL, "Effect/UI/30040.assetbundle", cache: true) { data = true, data2 = 3 };
        var scene = AssetManager.Instance.LoadSceneLevel(7, _ => entered = true, [effect]);
        _game.StepUntil(() => entered && EffectMgr.Instance.GetUIEffectGameObject("30040", 2) != null, "the scene with three copies of its effect");
        Assert.Null(EffectMgr.Instance.GetUIEffectGameObject("30040", 3));

        Assert.Equal("7", Scenes.Current);
        Assert.NotNull(World.Find("hill"));
        Assert.True(AssetManager.Instance.TryGetCached("Pet/cat.assetbundle", out _));
        Assert.Equal(1, scene.progress);
    }

    [Fact]
    public void A_file_for_a_newer_program_keeps_no_other_from_loading()
    {
        const string file = "Pet/cat.assetbundle";
        var cat = SceneObject.CreateTemplate("cat");
        cat.Add<BoxCollider>();
        var whole = new BundleWriter(file).Add(cat).ToArray();
        Files.Write(file, Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(whole).Replace(nameof(BoxCollider), "BoxCollidex")));
        Files.Write("Pet/dog.assetbundle", Model("Pet/dog.assetbundle"));
        Assert.Equal((null, "dog"), (Load(file), Load("Pet/dog.assetbundle")));

        Files.Write(file, whole);
        Assert.Equal("cat", Load(file));
    }

    [Fact]
    public void A_downloaded_panel_that_is_a_picture_gives_way_to_the_packaged_one()
    {
        const string panel = "UI/Login/LoginView.assetbundle";
        Files.Write(panel, Files.ReadBytes(AssetManager.dataPathURL + "UI/Loading/bg/1.assetbundle"));
        Assert.Equal(("LoginView", false), (Load(panel), Files.Exists(panel)));
    }

    private string? Load(string file)
    {
        var (name, done) = ((string?)null, false);
        AssetManager.Instance.LoadAsset<SceneObject>(file, loaded => (name, done) = (loaded?.Name, true));
        _game.StepUntil(() => done, file);
        return name;
    }

    private static void Missing(params (string File, uint Id, uint Priority)[] files)
    {
        var table = new DesignTable();
        foreach (var (file, id, priority) in files)
            table.Add(id, new SysSubcontractVo { unikey = id, id = id, url = file, re_url = WaitingView.Instance.url, priority = priority });
        BaseDataMgr.instance.init(new() { [nameof(SysSubcontractVo)] = table, [nameof(SysGuideLimitVo)] = [] });
    }

    private void Offer(params string[] files)
    {
        foreach (var file in files) _server.Shelf.Put(Address(file), Model(file));
    }

    private static string Address(string file) => $"/{GameDownLoadingManager.SubPkgDir}/{file}";

    private static byte[] Model(string file) => new BundleWriter(file).Add(SceneObject.CreateTemplate(Path.GetFileNameWithoutExtension(file))).ToArray();
}
