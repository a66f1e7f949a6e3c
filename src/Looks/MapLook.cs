/*
 * Loads a real map, puts the hero and a crowd of walkers on it and lets the camera follow. Show
 * prepares the client and starts Enter on a Guide component that survives scene changes; Enter
 * waits for the data, loads the map and hands it to Arrive. Arrive sets up path finding, then the
 * hero, the walkers, the camera and the effects. The Guide runs Enter again when a digit is
 * pressed, so Arrive also has to clear away the previous hero.
 */
using System.Collections;
using System.Numerics;
using com.game.manager;
using com.game.vo;
using com.game.Public.core;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>A place of the game with people who walk about. The hero goes where one clicks; the digits lead to other places, some of them wet.</summary>
public sealed class MapLook : Look
{
    private static readonly uint[] Places = [10000, 10001, 20011, 10002, 10003];

    private static readonly string[] Walkers =
    [
        "Role/100002/Model/100002", "Role/100003/Model/100003", "Npc/200001/Model/NPC_200001", "Npc/200002/Model/NPC_200002",
        "Npc/200003/Model/NPC_200003", "Npc/200004/Model/NPC_200004", "Monster/300006/Model/300006",
    ];

    private static Transform Hero => AppMap.Instance.me!.GoBase.Transform;

    public override void Show()
    {
        LiveClient.Start();
        // Must follow LiveClient.Start, which sets this limit to 20.
        AssetManager.Instance.MaxLoadingNum = 10;
        // Forgets the hero of an earlier look, so that Try waits for the new one.
        AppMap.Instance.me = null;
        CommonModelAssetManager.Instance.Init();
        HudView.On(ViewTree.go.Find("hudview")!).StartLoadAsset();
        new SceneObject("guide") { SurvivesSceneChange = true }.Add<Guide>().StartRoutine(Enter(Places[0]));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        // Goes on as soon as the hero has its body, and gives up waiting after 300 steps.
        for (var frame = 0; frame < 300 && AppMap.Instance.me?.GoCloth == null; frame++) yield return null;
        for (var frame = 0; frame < 30; frame++) yield return null;
        foreach (var (aside, ahead) in new[] { (1f, 0f), (0f, 1f) })
        {
            var from = Hero.Position;
            var middle = new Vector2(Camera.Main!.PixelWidth, Camera.Main.PixelHeight) / 2;
            // Clicks 120 pixels from the middle of the screen, first to the right and then
            // upwards.
            yield return visitor.Click(middle + new Vector2(aside, ahead) * 120);
            for (var frame = 0; frame < 20; frame++) yield return null;
            // To the right of the screen both of the world's coordinates grow; up the screen x falls and z grows.
            var way = Hero.Position - from;
            visitor.Expect(way.Z > 0.2f && (aside > 0 ? way.X > 0.2f : way.X < -0.2f), $"the hero walks towards the click, not by {way}");
        }
        // The viewport runs from 0 to 1, so the hero must stay within 0.3 of its centre.
        visitor.Expect(Vector2.Distance(OnScreen(Hero.Position), new(0.5f)) < 0.3f, "the camera follows");
    }

    private static Vector2 OnScreen(Vector3 at) => Camera.Main!.WorldToViewport(at) is var seen ? new(seen.X, seen.Y) : default;

    /// <summary>Goes the way that the game goes when the server has placed the player.</summary>
    private static IEnumerator Enter(uint mapId)
    {
        yield return GameData.Ready;
        MeVo.instance.mapId = mapId;
        MapParser.Instance.LoadMap(mapId, 1, null, static _ => Arrive(MapParser.Instance.mapDataVo!));
    }

    private static void Arrive(MapDataVo map)
    {
        // Must come before the walkers are placed, because SomewhereFree asks this path finder for
        // walkable tiles.
        AutoRoad.InitAStar();
        StartLoadingView.Instance.CloseView();
        AppMap.Instance.me?.Dispose();
        GameData.Me(1, "Bran", Start(map));
        // Fourteen walkers from seven models, so each model comes twice.
        for (var i = 0; i < 14; i++) Walker.Enter($"Model/{Walkers[i % Walkers.Length]}.assetbundle", SomewhereFree(map));
        Camera.Main!.Object.GetOrAdd<MyCamera>().Init();
        MapEffectMgr.Instance.updateEffect();
    }

    private static Vector3 Start(MapDataVo map)
    {
        // A map without a birth point uses its first NPC; with neither, First throws.
        var place = map.getBornPointVo() ?? map.elements.First(element => element.itemType == ItemTypeConstant.NPC);
        return new(place.x + 1.4f, 0, place.z + 0.2f);
    }

    private static Vector3 SomewhereFree(MapDataVo map)
    {
        // Draws tiles until one is walkable, so the map must have at least one.
        while (true)
        {
            var (x, y) = (Randomizer.Range(0, map.tileCol), Randomizer.Range(0, map.tileRow));
            if (AutoRoad.GetAstar().getTileWalkable(x, y)) return new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(y));
        }
    }

    /// <summary>Leads to the other places.</summary>
    private sealed class Guide : Component
    {
        protected override void OnStep()
        {
            // Digit 1 leads to the first place and digit 5 to the last; this counts on the digit
            // keys having consecutive values.
            for (var i = 0; i < Places.Length; i++)
                if (Input.WentDown(Key.Digit1 + i)) StartRoutine(Enter(Places[i]));
        }
    }
}
