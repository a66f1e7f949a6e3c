-- The first script, run right after the resource update. README.md tells what scripts can do.
GlobalFun = {}
