#version 330
// Bodies: up to two bones pull a corner. A bone is the three columns of its matrix that matter. The light is soft and worked
// out at the corners: sky from above, its reflection from the ground, one sun that wraps a little around, and a rim against
// the background. The picture is a palette, so it too is looked up only at the corners.
layout(location = 0) in vec3 place;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 spot;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 pull; // bone, bone, share of the first, glow

uniform vec4 bones[192];
uniform mat4 toClip;
uniform vec4 textureArea;
uniform sampler2D picture;
uniform vec4 tint;
uniform float grey;
uniform float additive;
uniform float glow;
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform vec3 skyColor;
uniform vec3 groundColor;
uniform vec3 toEye;
uniform vec3 nudge; // across and up on the screen, and away from the eye

noperspective out vec4 paint;

void main()
{
    int a = int(pull.x) * 3, b = int(pull.y) * 3;
    float share = pull.z / 255;
    vec4 x = mix(bones[b], bones[a], share), y = mix(bones[b + 1], bones[a + 1], share), z = mix(bones[b + 2], bones[a + 2], share);
    vec4 p = vec4(place, 1);
    gl_Position = vec4(vec3(dot(p, x), dot(p, y), dot(p, z)) - toEye * nudge.z, 1) * toClip;
    gl_Position.xy += nudge.xy * gl_Position.w;

    vec3 n = normalize(vec3(dot(normal, x.xyz), dot(normal, y.xyz), dot(normal, z.xyz)));
    float sun = max(dot(n, -sunDirection) * 0.75 + 0.25, 0);
    float rim = pow(1 - max(dot(n, toEye), 0), 3);
    vec3 light = mix(groundColor, skyColor, n.y * 0.5 + 0.5) + sunColor * sun * sun + skyColor * rim * 0.35;

    paint = textureLod(picture, spot * textureArea.zw + textureArea.xy, 0) * color * tint * vec4(mix(light, vec3(1.25), glow * pull.w / 255), 1);
    paint = vec4(mix(paint.rgb, vec3(dot(paint.rgb, vec3(0.30, 0.59, 0.11))), grey), paint.a * (1 - additive));
}
