using com.game.manager;
using com.game.module.Role;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Data;
using PCustomDataType;

namespace Lanternvale.Tests.Scene.Display;

/// <summary>A scene with the game's own content and nobody in it; the player has a weapon, so everybody is seen with one.</summary>
internal sealed class Scenery : IDisposable
{
    public const uint Town = 10000, Field = 20011;

    private readonly List<string> errors = [];

    public Scenery(uint map = Town)
    {
        Headless.Start(ContentBuilder.Content.Folder);
        Randomizer.Seed(1);
        Log.Written += Note;
        RealTables.Load();
        AssetManager.Instance.StartQueue();
        CommonModelAssetManager.Instance.Init();
        MapParser.Instance.MapVo = BaseDataMgr.instance.GetMapVo(map);
        MeVo.ClearInstance();
        MeVo.instance.Id = 1;
        MeVo.instance.job = 1;
        RoleMode.Instance.equipList = [new PGoods { pos = 1 }];
    }

    public static PlayerVo Player(ulong id = 2, byte job = 1) => new() { Id = id, job = job, WeaponId = 20000, Hp = 100, CurHp = 100, X = id };

    public static void Step(int frames)
    {
        for (; frames > 0; frames--) App.Step();
    }

    public static void Until(Func<bool> met, string what)
    {
        for (var frames = 400; frames > 0 && !met(); frames--) App.Step();
        Assert.True(met(), what);
    }

    public static PlayerDisplay Enter(PlayerVo vo)
    {
        var player = DisplayCreater.CreatePlayer(vo)!;
        Until(() => player.isCreatedModeSucced, $"{vo.Key} is complete");
        return player;
    }

    /// <summary>How many objects the scene holds, without those that are parked.</summary>
    public static int Objects => World.Roots.Where(static root => root != AssetManager.Instance.Object).Sum(Count);

    public static int Parked => Count(AssetManager.Instance.Object);

    private static int Count(SceneObject at) => 1 + at.Children.Sum(Count);

    public void Dispose()
    {
        foreach (var display in AppMap.Instance.ObjectList.Concat(AppMap.Instance.playerList).ToArray()) display.Dispose();
        AppMap.Instance.me = null;
        MapParser.Instance.MapVo = null;
        RoleMode.Instance.Clear();
        Log.Written -= Note;
        Assert.Empty(errors);
    }

    private void Note(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Add(text + stack);
    }
}
