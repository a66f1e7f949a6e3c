using System.Numerics;
using com.game.manager;
using com.game.module.Role;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Looks.Scenery;

/// <summary>What the game has loaded by the time that its scene is shown: tables, texts, pictures, and the layer over the actors' heads.</summary>
internal static class GameData
{
    public static void Load(uint map = 0)
    {
        LiveClient.Start();
        CommonModelAssetManager.Instance.Init();
        if (map != 0) MapParser.Instance.MapVo = BaseDataMgr.instance.GetMapVo(map);
        HudView.On(ViewTree.go.Find("hudview")!).StartLoadAsset();
    }

    /// <summary>The last template has come that names and bars are copied from.</summary>
    public static IWaitable Ready => Wait.Until(static () => HudView.Instance?.PetDeathGo != null && CommonModelAssetManager.Instance.GetFootShadowObject() != null);

    /// <summary>The player at this client, who has a weapon: then everybody is seen with one.</summary>
    public static void Me(byte job, string name, Vector3 at)
    {
        MeVo.ClearInstance();
        RoleMode.Instance.equipList = [new PGoods { pos = 1 }];
        var me = MeVo.instance;
        me.Id = 1;
        me.job = job;
        me.Name = name;
        me.Level = 10;
        me.Hp = 100;
        me.CurHp = 100;
        me.X = at.X;
        me.Y = at.Z;
        me.OrgWeaponId = 20000;
        DisplayCreater.InitMeVoChange(me);
        me.ModelLoadCallBack = static display => ((PlayerDisplay)display).ResetAllPet();
        DisplayCreater.CreateMe(me);
    }
}
