using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// A double tap or a quick swipe rolls the player that way. Scripts may call this each frame.
public partial class MeControler
{
    private const float
        MAX_DOUBLE_CLICK_TIME = 0.8f,
        MAX_CLICK_TIME = 0.3f,
        MAX_DOUBLE_CLICK_DISTANCE = 10000,
        SwipeTime = 0.2f,
        SwipeDistance = 20000;

    private Vector2 touchPosition, _lastTouchUpPosition;
    private double time, _lastTouchUpTime;
    private bool isMove, _isLastTouchUp;

    public void Roll()
    {
        if (MapMode.InStory || MapMode.DisableInput || Input.IsPointerOverInterface || MeVo.instance.IsNoMove()) return;
        if (Input.PointerWentDown) BeginTouch();
        else if (Input.IsPointerHeld && isMove) CheckSwipe();
        else if (Input.PointerWentUp && Clock.Time - time < MAX_CLICK_TIME)
        {
            _lastTouchUpPosition = Input.Pointer;
            _isLastTouchUp = true;
            _lastTouchUpTime = Clock.Time;
        }
    }

    private void BeginTouch()
    {
        var isSecond = _isLastTouchUp && Clock.Time - _lastTouchUpTime <= MAX_DOUBLE_CLICK_TIME
            && Vector2.DistanceSquared(Input.Pointer, _lastTouchUpPosition) < MAX_DOUBLE_CLICK_DISTANCE;
        isMove = !isSecond;
        touchPosition = Input.Pointer;
        time = Clock.Time;
        _isLastTouchUp = false;
        if (!isSecond || Eye is not { } camera) return;
        var me = camera.WorldToScreen(Transform.Position);
        RollTo(Input.Pointer - new Vector2(me.X, me.Y));
    }

    private void CheckSwipe()
    {
        var way = Input.Pointer - touchPosition;
        if (way.LengthSquared() <= SwipeDistance || Clock.Time - time >= SwipeTime) return;
        isMove = false;
        RollTo(way);
    }

    private void RollTo(Vector2 way)
    {
        SkillController?.moveAngle = Directions.GetAngleByVector2(way.X, way.Y);
        SkillController?.RequestUseSkill(SkillController.Roll);
    }
}
