using System.Numerics;
using com.game.module.Guide;
using com.game.module.main;
using com.game.module.Role;
using com.world.path;

namespace com.world.bases;

// Taps on the scene: on somebody, or on the ground to walk there.
public partial class MeControler
{
    private const double SecondTap = 0.8;
    private const float Jitter = 8;
    private const string TapMark = "20002";

    private double _lastClickGroundTime = double.NegativeInfinity;
    private Vector2 pressedAt;
    private (SceneObject? Body, Vector3 Ground)? pressed;

    /// <summary>While it is set, taps on the ground lead nowhere.</summary>
    public bool isMissionProtect { get; set; }

    /// <summary>What lay under the pointer at the press is meant: the picture goes on with a walking hero until it is let go.</summary>
    private void MouseClick()
    {
        if (Input.PointerWentDown)
        {
            pressedAt = Input.Pointer;
            pressed = Below();
        }
        if (!Input.PointerWentUp || pressed == null || MapMode.InStory) return;
        if ((Vector2.Distance(Input.Pointer, pressedAt) < Jitter ? pressed : Below()) is not var (body, ground)) return;

        if (body == null) MainView.Instance.CloseRoleMenu();
        else if (body.Exists && body.Name.Contains('_') && TapOn(AppMap.Instance.GetDisplay(body.Name))) return;
        DoClickGroundMove(ground);
    }

    /// <summary>Nothing where the interface lies before the scene.</summary>
    private static (SceneObject?, Vector3)? Below() => ClickEventHandler.monseClickEnable() || Eye is not { IsDestroyed: false } camera ? null
        : (Picking.At(camera, Input.Pointer)?.Object, GroundBelow(camera, Input.Pointer));

    /// <summary>Players and monsters are looked at from here, the people of the place one walks to. False for anything else, and for who has fallen.</summary>
    private bool TapOn(BaseDisplay? tapped)
    {
        switch (tapped)
        {
            case null: return false;
            case MeDisplay: return true;
            case MonsterDisplay when !tapped.IsAlive: return false;
            case PlayerDisplay or MonsterDisplay: ClickEventHandler.Call(tapped); return true;
            case NpcDisplay: AutoRoad.WhenFree(() => AutoRoad.moveTo(tapped)); return true;
            default: return false;
        }
    }

    private void DoClickGroundMove(Vector3 point)
    {
        if (isMissionProtect || MapMode.IsChangingScene || MapMode.DisableInput) return;
        RoleMode.Instance.GetUp();
        if (GuideView.Instance.IsOpened) GuideView.Instance.CloseView();
        if (!MainBottomRightView.Instance.IsHideIcon) MainBottomRightView.Instance.reset();
        MainTopRightView.Instance.resetWelfare();
        if (MeVo.instance.IsMarryCruise || MeVo.instance.CheckTeamFollowState(true)) return;

        if (MapParser.Instance.isCanMove(point.X, point.Z)) WalkToTap(point);
        else LeaveQuizLeader(); // he goes nowhere, but follows nobody either
        if (GuideView.Instance.IsOpened && !GuideScriptManager.Instance.Isforce) GuideView.Instance.CloseView();
    }

    /// <summary>Someone on the way somewhere is asked once whether it is meant: by the second tap.</summary>
    private void WalkToTap(Vector3 point)
    {
        if (!TakeOver() && AutoRoad.IsOnTheWay && Clock.Time - _lastClickGroundTime > SecondTap)
        {
            MessageManager.Show(LanguageManager.GetWord("MeControler_100"));
            _lastClickGroundTime = Clock.Time;
            return;
        }
        AutoRoad.WhenFree(() =>
        {
            ClickEventHandler.SendInto(AppMap.Instance.CheckTransformPos(point));
            AutoRoad.moveTo(AppMap.Hero, point);
            AutoRoad.ClearRoadPath();
        });
    }

    private static Vector3 GroundBelow(Camera camera, Vector2 pointer)
    {
        var ray = camera.ScreenRay(pointer);
        return ray.Way.Y == 0 ? ray.From : ray.At(-ray.From.Y / ray.Way.Y);
    }

    /// <summary>Marks a place on the ground.</summary>
    public void showCursor(Vector3 pos) => EffectMgr.Instance.CreateMainEffect(TapMark, pos with { Y = Transform.Position.Y });

    /// <summary>Makes for a place, but keeps half a unit away from it.</summary>
    public void ClickPoint(float x, float y) =>
        Target = new(x - 0.5f * Math.Sign(x - Transform.Position.X), y - 0.5f * Math.Sign(y - Transform.Position.Z));
}
